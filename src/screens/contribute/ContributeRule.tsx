import { WebScreen } from '#/components/web/WebScreen';

/** How one writes a good question. */
export const ContributeRule = () => <WebScreen title="出题指南" path="app/contributeRule" hiddenHead={64} />;
