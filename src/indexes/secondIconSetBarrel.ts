export { SvgIcon, SvgPath } from '#/components/icons/secondIconSet';
