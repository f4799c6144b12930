export { IconsPreview } from '#/components/icons/IconsPreview';
export { SvgIcon, SvgPath } from '#/components/icons/iconSet';
