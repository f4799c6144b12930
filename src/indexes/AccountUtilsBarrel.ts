export { exchangeMoney } from '#/helpers/format';
