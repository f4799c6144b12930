import { WebScreen } from '#/components/web/WebScreen';

/** How one votes. */
export const AuditRule = () => <WebScreen title="审题指南" path="app/auditRule" />;

/** What makes a good question. */
export const AuditGuide = () => <WebScreen title="审题宝典" path="app/auditGuide" hiddenHead={65} />;
