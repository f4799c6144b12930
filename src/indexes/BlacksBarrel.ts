export { blacksHandler } from '#/components/social/blacksHandler';
