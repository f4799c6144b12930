/*
 * Explains personalised recommendation and offers the switch for it. The store's flag runs
 * opposite to the switch: it is negated on the way in to set the starting side, and the new
 * position is negated again on the way back to the store. Both negations belong together; dropping
 * one would make the switch show the reverse of what it saves.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TitleNavBar } from '#/components/layout/NavBar';
import { PageContainer } from '#/components/layout/PageContainer';
import { appStore } from '#/stores';
import { SlideSwitch } from './SlideSwitch';

/**
 * A single string evaluated at module load, with the app name filled in from Config at that time.
 */
const explanation = `为了让您更快看到感兴趣的题目和视频，${Config.AppName}会根据您的使用情况进行个性化推荐。推荐参考您的操作，如点击、关注、收藏、搜索、浏览和分享；您主动提供的内容，如反馈、动态、点赞和评论；以及位置信息，其中GPS定位仅在您同意后使用，IP地址只用来判断所在的城市。我们可能与关联公司和外部服务商共享这些信息，用于统计和偏好分析，以改进推荐、推送和广告。如果您不想看到某类内容，可以长按视频并选择“不感兴趣”；您也可以用下面的开关关闭“个性化推荐”。`;

/**
 * SlideSwitch takes its starting side from the store on mount and keeps its own state afterwards,
 * so a later change of the flag from elsewhere does not move the knob while this screen stays
 * open.
 */
export const IndividualizationSwitch = observer(function IndividualizationSwitch() {
  const color = Theme.defaultTextColor;
  return (
    <PageContainer
      navBar={<TitleNavBar title="了解个性化推荐" StatusBarProps={{ barStyle: 'dark-content' }} />}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <MvText style={[styles.heading, { color }]}>个性化推荐</MvText>
        <MvText style={[styles.text, { color }]}>{explanation}</MvText>
        <View style={[styles.row, { borderColor: Theme.borderColor }]}>
          <MvText style={[styles.label, { color }]}>个性化推荐</MvText>
          <SlideSwitch
            label="个性化推荐"
            large
            on={!appStore.IndividualizationSwitch}
            onChange={(on) => appStore.setIndividualizationOpen(!on)}
          />
        </View>
      </ScrollView>
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  content: { padding: pixel(20) },
  heading: { fontSize: font(20), fontWeight: 'bold' },
  text: { marginVertical: pixel(16), fontSize: font(15), lineHeight: font(25) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: pixel(16),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  label: { fontSize: font(16) },
});
