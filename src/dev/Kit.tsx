/*
 * Builds a small app around the kit's sections, with the providers that the controls expect and a
 * navigator of a single screen. The page's address decides the section and the colours at the
 * start; after that the section lives in KitPage's state and the colours in deviceStore. KitPage
 * looks the chosen name up in `sections` and draws what it finds under a row of tabs.
 */
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '#/base/Text';
import { NoticeRoot } from '#/overlay/NoticeRoot';
import { deviceStore, useStores } from '#/stores';
import { sections } from './kit/sections';

const Stack = createNativeStackNavigator<{ Kit: undefined }>();
/**
 * Without a `location` the argument is undefined, which gives an empty set of parameters rather
 * than an error.
 */
const address = new URLSearchParams(globalThis.location?.search);
// Runs while the module loads, so the first render is already dark. `has` asks just for the name,
// so `&dark` needs no value.
if (address.has('dark')) deviceStore.setColorScheme(true);

/**
 * Every control of the kit in its states, for development only. `?kit` opens it, `?kit=icons` one section,
 * and `&dark` starts it dark.
 */
export const Kit = observer(function Kit() {
  const { appStore } = useStores();
  return (
    <SafeAreaProvider>
      <ApolloProvider client={appStore.client}>
        <NoticeRoot>
          <View style={styles.fill} onLayout={deviceStore.listenLayoutChange}>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Kit" component={KitPage} />
              </Stack.Navigator>
            </NavigationContainer>
          </View>
        </NoticeRoot>
      </ApolloProvider>
    </SafeAreaProvider>
  );
});

const KitPage = observer(function KitPage() {
  // `||` and not `??`, because a bare `?kit` gives an empty string, which must also fall back to
  // the first section.
  const [shown, setShown] = useState(address.get('kit') || Object.keys(sections)[0]);
  // A name from the address that no section has falls back to the first one here. `fills` marks a
  // section that takes the whole space; the others are put in a ScrollView.
  const { draw: Section, fills } = sections[shown] ?? Object.values(sections)[0];
  const color = Theme.defaultTextColor;
  return (
    <View style={[styles.fill, { backgroundColor: Theme.backgroundColor }]}>
      <View style={[styles.head, { borderColor: Theme.borderColor }]}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {Object.keys(sections).map((name) => (
            <Pressable key={name} style={styles.name} onPress={() => setShown(name)}>
              <Text style={{ color: name === shown ? Theme.primaryColor : color }}>{name}</Text>
            </Pressable>
          ))}
        </ScrollView>
        <Pressable style={styles.name} onPress={() => deviceStore.setColorScheme(!deviceStore.isDark)}>
          <Text style={{ color }}>{deviceStore.isDark ? '☾' : '☀'}</Text>
        </Pressable>
      </View>
      {fills ? (
        <Section />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <Section />
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { flexDirection: 'row', borderBottomWidth: 1 },
  name: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  content: { gap: 16, padding: 16 },
});
