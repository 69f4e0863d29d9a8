/*
 * Looks up a ZIP code by sending a small XML question inside a URL and reading the XML that comes
 * back. A place is reported through the callback, an unknown code or unreadable answer by silence,
 * and a failed request by a rejection.
 */
import { XMLBuilder, XMLParser } from 'fast-xml-parser';
import { settings } from '@/constants/settings';
import { logError } from './logger';
import fetchRest from './rest';

const builder = new XMLBuilder({ ignoreAttributes: false, attributeNamePrefix: '@' });
/**
 * Every element becomes a list, so the answer is read with [0] throughout, and values stay text.
 */
const parser = new XMLParser({ isArray: () => true, parseTagValue: false });

interface Answer {
  CityStateLookupResponse?: { ZipCode?: { City?: string[]; State?: string[] }[] }[];
}

function readAnswer(text: string): Answer {
  try {
    return parser.parse(text);
  } catch (error) {
    logError(error, { fileName: 'getCityAndState', functionName: 'readAnswer' });
    return {};
  }
}

/** Asks the postal service for the place of a ZIP code. One that it does not know calls nothing. */
export async function getCityAndState(
  zipCode: string,
  onFound: (city: string, state: string) => void,
): Promise<void> {
  const question = builder.build({
    CityStateLookupRequest: { '@USERID': settings.postalUserId, ZipCode: { '@ID': '0', Zip5: zipCode } },
  });
  const address = `${settings.postalHost}/ShippingAPI.dll?API=CityStateLookup&XML=${encodeURIComponent(question)}`;
  const response = await fetchRest(address, { method: 'GET' });
  const place = readAnswer(await response.text()).CityStateLookupResponse?.[0]?.ZipCode?.[0];
  const city = place?.City?.[0];
  const state = place?.State?.[0];
  if (city && state) onFound(city, state);
}
