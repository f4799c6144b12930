export * from '#/stores';
