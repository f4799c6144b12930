export * from '@apollo/client/cache';
export { GQL } from './gql';
export { useClientBuilder } from './hooks/useClientBuilder';
export * from './tandorHooksIndex';
