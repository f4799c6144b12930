/** How people reach us. Store builds name their own. */
export const contact = {
  site: process.env.EXPO_PUBLIC_SITE ?? 'https://www.velquo.example',
  qqGroup: process.env.EXPO_PUBLIC_QQ_GROUP ?? '800000000',
  company: process.env.EXPO_PUBLIC_COMPANY ?? 'Velquo',
  companySite: process.env.EXPO_PUBLIC_COMPANY_SITE ?? 'https://velquo.example',
};
