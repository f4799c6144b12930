/*
 * Keeps observable list state in one instance shared by whoever imports it. The answered ids are
 * also written to storage at each addition, and recallCache reads them back, replacing the list in
 * memory.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { listOf } from '#/helpers/record';
import { Keys, Storage } from '#/stores';

type Row = { id: number };

class UserHomeStore {
  dataSource: unknown[] = [];
  isLoading = true;
  isError = false;
  isFinish = false;
  isRefreshing = false;
  isLoadMore = false;
  /** Ids of the questions answered on these pages. */
  answeredId: number[] = [];
  viewableItemIndex = -1;
  containerWidth = Device.width;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  addSource(rows: readonly unknown[]) {
    this.dataSource.push(...rows);
  }
  addQusetionId({ id }: Row) {
    this.answeredId.push(id);
    // The whole list is written, not just the new id.
    Storage.setItem(Keys.answeredId, this.answeredId);
  }
  async recallCache() {
    const stored = await Storage.getItem(Keys.answeredId);
    // Code after an await no longer runs inside the action, so the change needs one of its own.
    runInAction(() => {
      this.answeredId = listOf(stored, (id) => typeof id === 'number') ?? [];
    });
  }
}

export const userHomeStore = new UserHomeStore();
