/*
 * Gathers the client's code groups into one object and derives the union of their strings from it.
 */
import { Auth } from './client/auth';
import { Card } from './client/card';
import { Generic } from './client/generic';
import { Network } from './client/network';
import { Pin } from './client/pin';

export const ClientErrorCode = { Auth, Card, Generic, Network, Pin } as const;

type Codes = typeof ClientErrorCode;
/**
 * The inner step makes a union per group, as Card gives 'CLIENT:CARD-0001' | 'CLIENT:CARD-0002';
 * the last index joins the groups.
 */
export type ClientErrorCode = { [F in keyof Codes]: Codes[F][keyof Codes[F]] }[keyof Codes];
