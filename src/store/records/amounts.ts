/** Dollars or per cent as the backend sends them: a number or a numeric text. Convert before calculating. */
export type Decimal = number | string;
