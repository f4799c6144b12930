/*
 * Lays out the pressable controls and the text control in their variants, grouped in cases. Nearly
 * all of them share one handler that raises a counter, and the number drawn in the TouchFeedback
 * case shows whether a press got through. A control that must hold a press back, such as a
 * disabled one, can be checked by the number standing still.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Text } from '#/base/Text';
import { Cell } from '#/components/base/Cell';
import { MvButton } from '#/components/base/MvButton';
import { MvText } from '#/components/base/MvText';
import { Row } from '#/components/base/Row';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { Case } from './Case';

export const Buttons = observer(function Buttons() {
  // Lives in this component, so it starts from 0 again when the section is left and reopened.
  const [taps, setTaps] = useState(0);
  // Adds to the count of the render it was made in. Two calls before the next render would both
  // turn 3 into 4, so it counts presses that a render lies between.
  const tap = () => setTaps(taps + 1);
  // Taken from Theme during render and not put in a StyleSheet, which would keep the colour of the
  // moment the module loaded.
  const text = { color: Theme.defaultTextColor };
  // The Cells at the end stand outside a Case, since a Case sets its children side by side in a
  // wrapping row and these are meant to lie one below the other.
  return (
    <>
      <Case name="MvButton: plain text, icon, plain, disabled, loading, animate, a fixed height">
        <MvButton text="确定" onPress={tap} />
        <MvButton text="分享" customIcon={<SvgIcon name={SvgPath.publish} size={16} />} onPress={tap} />
        <MvButton text="取消" plain onPress={tap} />
        <MvButton text="不可用" disabled onPress={tap} />
        <MvButton text="提交" loading loadingText="提交中" loadingColor="#FFF" onPress={tap} />
        <MvButton text="开始答题" animate onPress={tap} />
        <MvButton text="高 44" style={{ height: 44 }} onPress={tap} />
      </Case>
      <Case name="TouchFeedback: acts once in 1.5 s, disabled, signed in, online">
        <TouchFeedback onPress={() => Toast.show({ content: '轻触' })} style={{ padding: 12 }}>
          <Text style={text}>轻触</Text>
        </TouchFeedback>
        <TouchFeedback onPress={tap} disabled style={{ padding: 12 }}>
          <Text style={text}>不可用</Text>
        </TouchFeedback>
        <TouchFeedback onPress={tap} authenticated style={{ padding: 12 }}>
          <Text style={text}>需登录</Text>
        </TouchFeedback>
        <TouchFeedback onPress={tap} checkNetwork style={{ padding: 12 }}>
          <Text style={text}>需联网</Text>
        </TouchFeedback>
        <Text style={text}>{taps}</Text>
      </Case>
      <Case name="Row: with and without onPress">
        <Row onPress={tap} style={{ gap: 6, height: 44 }}>
          <SvgIcon name={SvgPath.star} size={18} color={Theme.primaryColor} />
          <Text style={text}>可点</Text>
        </Row>
        <Row style={{ gap: 6 }}>
          <SvgIcon name={SvgPath.star} size={18} color={Theme.primaryColor} />
          <Text style={text}>不可点</Text>
        </Row>
      </Case>
      <Case name="MvText: plain, with a shadow, cut to one line">
        <MvText style={text}>你好</MvText>
        <MvText style={{ color: '#FFF' }} shadowText>
          阴影
        </MvText>
        <MvText style={[text, { width: 120 }]} numberOfLines={1}>
          很长很长很长很长很长很长的一行字
        </MvText>
      </Case>
      <Cell title="修改资料" showRightIcon onPress={tap} />
      <Cell title="版本" value="1.0.0" showRightIcon onPress={tap} />
      <Cell title="开关" rightComponent={() => <Text style={text}>自定义</Text>} />
    </>
  );
});
