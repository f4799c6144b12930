export { DropdownMenu } from '#/components/from/DropdownMenu';
export { ImagePickerViewer } from '#/components/from/ImagePickerViewer';
export { MvTextInput } from '#/components/from/MvTextInput';
export { Radio, RadioGroup } from '#/components/from/RadioGroup';
export { SearchBar } from '#/components/from/SearchBar';
export { WheelPicker } from '#/components/from/WheelPicker';
