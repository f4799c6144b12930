/*
 * Gathers the stores under one object. useStores hands out that same object each time and
 * subscribes to nothing; components follow changes by being wrapped in observer.
 */
import { adStore } from './adStore';
import { appStore } from './appStore';
import { deviceStore } from './deviceStore';
import { modalStore } from './modalStore';
import { userStore } from './userStore';

const stores = { appStore, adStore, userStore, deviceStore, modalStore };

export const useStores = () => stores;

export { autorun, computed, observable, when } from 'mobx';
export { observer } from 'mobx-react-lite';
export { Keys } from './keys';
export { Storage } from './storage';
export { adStore, appStore, deviceStore, modalStore, userStore };
