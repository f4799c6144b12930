/*
 * Shows the navigation bars and one PageContainer that can be switched between its states. The
 * chosen name is kept in `state`, picks an entry of `states`, and that entry is spread into the
 * container as props. The names inside the container set it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { SvgPath as SecondPath } from '#/components/icons/secondIconSet';
import { NavBar, TitleNavBar } from '#/components/layout/NavBar';
import { PageContainer } from '#/components/layout/PageContainer';

/**
 * Each value is a set of PageContainer props. Adding an entry also adds its button and widens the
 * type of the state, as both come from the keys.
 */
const states = { content: {}, loading: { loading: true }, empty: { empty: true }, error: { error: true } };

export const Pages = observer(function Pages() {
  // The container's refetch sets this back to 'content' and loads nothing.
  const [state, setState] = useState<keyof typeof states>('content');
  // Object.keys is typed as string[], so the cast is needed to index `states`.
  const names = Object.keys(states) as (keyof typeof states)[];
  const more = <SvgIcon name={SvgPath.moreHorizontal} size={20} color={Theme.defaultTextColor} />;
  return (
    <>
      <NavBar title="NavBar" rightText="完成" />
      <TitleNavBar title="TitleNavBar" rightIcon={SecondPath.message} />
      <View style={{ backgroundColor: '#6E71F2' }}>
        <NavBar title="isTransparent" isTransparent />
      </View>
      <PageContainer
        title="PageContainer"
        white
        rightView={more}
        refetch={() => setState('content')}
        {...states[state]}
      >
        {names.map((name) => (
          <TouchFeedback key={name} style={{ padding: 14 }} onPress={() => setState(name)}>
            <Text style={{ color: Theme.defaultTextColor }}>{name}</Text>
          </TouchFeedback>
        ))}
      </PageContainer>
    </>
  );
});
