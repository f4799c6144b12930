/*
 * Keeps app-wide state observable: connectivity, content height, flags and the Apollo client in
 * use. Construction makes the fields observable, subscribes to network changes, then starts
 * reading the stored flags without waiting, so the defaults show until those reads finish.
 */
import type { ApolloClient } from '@apollo/client';
import { makeAutoObservable, observableRef } from 'mobx';
import { onNetInfo } from '#/platform/network';
import { appStore as app } from '#/stores/appStore';
import { device } from '../records/device';
import { keep, RecordKeys, Storage } from '../storage';

class AppStore {
  /** The splash has ended. */
  entered = false;
  deviceOffline = false;
  connectionInfoType: string | Record<string, never> = {};
  isFullScreen = false;
  /**
   * On a full-screen device 800 high this is 800 - 56 = 744; on others it is the whole height.
   */
  contentHeight = device.isFullScreenDevice ? device.height - device.tabBarHeight : device.height;
  currentRouteName = '';
  echo: object = {};
  agreeCreatePostAgreement = false;
  spiderVideoTaskGuided = false;
  isLocalSpiderVideo = false;
  /** The album items already dealt with. */
  detectedFileInfo: unknown[] = [];
  shareLinkIsMovie = false;
  isUnionMeetup = false;
  withdrawEnable = true;
  taskEnable = true;
  adEnable = true;
  minWindow = false;

  private ownClient: ApolloClient | null = null;

  constructor() {
    // Without autoBind, handleConnectivityChange would lose `this` when handed over below as a
    // bare function. As a ref, echo stays the very object it was given.
    makeAutoObservable<this, 'ownClient'>(
      this,
      { echo: observableRef, ownClient: observableRef },
      { autoBind: true },
    );
    onNetInfo(this.handleConnectivityChange);
    this.restore();
  }

  /** The library's own client once a view has built one, else the app's. */
  get client(): ApolloClient {
    return this.ownClient ?? app.client;
  }
  set client(client: ApolloClient) {
    this.ownClient = client;
  }

  async restore() {
    this.agreeCreatePostAgreement = Boolean(await Storage.getItem(RecordKeys.agreeCreatePostAgreement));
    this.spiderVideoTaskGuided = Boolean(await Storage.getItem(RecordKeys.spiderVideoTaskGuided));
    this.isLocalSpiderVideo = Boolean(await Storage.getItem(RecordKeys.isLocalSpiderVideo));
    const detected = await Storage.getItem(RecordKeys.detectedFileInfo);
    // Anything but an array, such as null when nothing is stored, becomes an empty list.
    this.detectedFileInfo = Array.isArray(detected) ? detected : [];
  }

  handleConnectivityChange({ type }: { type: string }) {
    this.connectionInfoType = type;
    this.deviceOffline = type === 'none';
  }
  setEcho(echo: object) {
    this.echo = echo;
  }

  setAppStorage(key: string, value: unknown) {
    // Writes to storage only; a field of the same name here keeps its value.
    keep(key, value);
  }
  async updateViewedVersion(version: string) {
    // Unlike changeAppVersion, this waits for the write and passes its failure on.
    await Storage.setItem(RecordKeys.viewedVersion, version);
  }
  changeAppVersion(version: string) {
    keep(RecordKeys.appVersion, version);
  }
}

export const appStore = new AppStore();
