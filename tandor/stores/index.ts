import { configure } from 'mobx';

// The library's hooks assign some fields directly, as in `appStore.entered = true`.
configure({ enforceActions: 'never' });

export { autorun, computed, observable, when } from 'mobx';
export { observer } from 'mobx-react-lite';
export { GuideKeys, RecordKeys, Storage } from '../storage';
export { adStore } from './adStore';
export { appStore } from './appStore';
export { notificationStore } from './notificationStore';
export { userStore } from './userStore';
