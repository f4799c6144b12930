/*
 * Puts the input controls on one page and shows next to them what they report. Each reported value
 * goes into its own piece of state, which comes back as a line of text, a case's caption or a
 * menu's label, so a callback that doesn't fire is seen at once. The wheel picker, the picture
 * picker's emptying and the page's buttons meet through plain method calls and not through props.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Text } from '#/base/Text';
import { MvButton } from '#/components/base/MvButton';
import { DropdownMenu } from '#/components/from/DropdownMenu';
import { type ImagePickerHandle, ImagePickerViewer } from '#/components/from/ImagePickerViewer';
import { MvTextInput } from '#/components/from/MvTextInput';
import { Radio, RadioGroup } from '#/components/from/RadioGroup';
import { SearchBar } from '#/components/from/SearchBar';
import { WheelPicker } from '#/components/from/WheelPicker';
import { Case } from './Case';

/**
 * The menu reports an index, and the handler looks the name up here: 1 gives the second entry.
 */
const stores = ['华为应用市场', '小米应用商店', 'OPPO 软件商店', '应用宝'];

export const Forms = observer(function Forms() {
  // Kept as strings, the form the caption joins into "2000 2 29"; the birthday button turns them
  // into the numbers 2000, 2 and 29 before it opens the wheels. The start is a leap day, a date
  // that exists since 2000 is a leap year.
  const [birthday, setBirthday] = useState(['2000', '2', '29']);
  const [found, setFound] = useState('');
  const [count, setCount] = useState(0);
  const [store, setStore] = useState('请选择应用商店');
  // Needed for emptying the picker from outside, as its pictures are held by the picker and this
  // page keeps just their count.
  const pictures = useRef<ImagePickerHandle>(null);
  const text = { color: Theme.defaultTextColor };
  // Made anew on each render. That does no harm to the result, because React keeps setBirthday the
  // same function, so an older picker still writes to the same state.
  const wheels = new WheelPicker({ onPickerConfirm: setBirthday });
  return (
    <>
      <Case name="MvTextInput: one line, several, a password">
        <MvTextInput
          style={{ width: 150, height: 40 }}
          placeholder="请输入昵称"
          placeholderTextColor="#939393"
        />
        <MvTextInput style={{ width: 150, height: 40 }} defaultValue="密码" secureTextEntry />
        <MvTextInput style={{ width: 330, height: 60 }} placeholder="多行" multiline />
      </Case>
      <SearchBar placeholder="搜索题库" onChangeText={setFound} />
      <Text style={text}>{found}</Text>
      <Case name={`WheelPicker: ${birthday.join(' ')}`}>
        <MvButton
          text="生日"
          onPress={() => wheels._showDatePicker(birthday.map((part) => Number.parseInt(part, 10)))}
        />
        <MvButton text="时间" onPress={() => wheels._showTimePicker()} />
        <MvButton text="地区" onPress={() => wheels._showCityPicker()} />
      </Case>
      <RadioGroup defaultValue={2}>
        {['男', '女'].map((name, i) => (
          <Radio key={name} value={String(i + 1)}>
            {name}
          </Radio>
        ))}
      </RadioGroup>
      <Case name={`ImagePickerViewer: ${count}`}>
        <ImagePickerViewer ref={pictures} onResponse={({ length }) => setCount(length)} />
        <MvButton text="清空" onPress={() => pictures.current?.removeAllPicture()} />
      </Case>
      <View style={{ height: 320 }}>
        <DropdownMenu
          lables={[store, '第二列']}
          data={stores}
          handler={(_, i) => setStore(stores[i])}
          bgColor={Theme.cardColor}
          activityTintColor={Theme.primaryColor}
          dropStyle={{ gap: 24, paddingHorizontal: 15 }}
        >
          <Text style={[text, { padding: 15 }]}>下面的内容</Text>
        </DropdownMenu>
      </View>
    </>
  );
});
