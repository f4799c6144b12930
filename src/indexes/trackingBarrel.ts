export * from '#/services/tracking';
