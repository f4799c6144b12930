import { WebScreen } from '#/components/web/WebScreen';

/** How videos are collected. */
export const SpiderVideoTask = () => <WebScreen title="任务介绍" path="task/spiderIntro" />;
