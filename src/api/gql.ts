import { documentTable } from './documents';
import { type Operations, texts } from './operations.gen';

/** Every operation that the app sends, by key. */
export const GQL = documentTable<Operations>(Object.values(texts));
