export type * from './operations.gen';
export type * from './schema.gen';
