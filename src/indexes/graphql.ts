export { ApolloProvider, useApolloClient, useMutation, useQuery } from '@apollo/client/react';
export { GQL } from '#/api/gql';
export { getAuthContext } from '#/api/identity';
export { mutateMiddleware, queryMiddleware, useQueryMiddleware } from '#/api/middleware';
export * from '#/api/operationGroups';
