import { useState } from 'react';
import { GQL } from '#/api/gql';
import { appConfigJson } from '#/base/config';
import { appStore } from '#/stores';
import { MvFeed } from './MvFeed';

const medicalCategories = ['医学知识', '医药知识', '健康养生'];
const appInfo = { ...appConfigJson.OtherApps.Medrin, name: 'medrin' };

/** Whether the user has the task to try the medical app, as far as the task centre has read. */
const hasTask = () =>
  !!appStore.client
    .readQuery({ query: GQL.TasksQuery })
    ?.tasks?.some((task) => task.review_flow?.name === '引流Medrin');

/** Leads from medical questions to the app about medicine. */
export function MedrinPromoFeed({ category }: { category: { name?: string | null } }) {
  const [invited] = useState(hasTask);
  if (!invited || !medicalCategories.includes(category.name ?? '')) return null;
  return <MvFeed imageUrl={{ uri: cdnUri('bg_task_medrin.png') }} imageStyle={size} appInfo={appInfo} />;
}

const width = Device.width - 50;
const size = { width, height: (width * 155) / 692, marginTop: 15 };
