import { makeAutoObservable, observableRef } from 'mobx';
import type { CreateExplanationMutationVariables, CreateQuestion, CreateVideoQuestion } from '#/api/types';
import type { Category } from '#/screens/answer/category';
import { onNextUser } from '#/stores/userStore';

/** The letters of the options. */
export const values = ['A', 'B', 'C', 'D'];

export type ContributeOption = { Value: string; Text: string; isCorrect: boolean };

/** A video on the phone, or on the server once it has its id. */
export type DraftVideo = { id?: number; path?: string };

/** A picture or a video: never both. */
export type Media = { picture?: string; video?: DraftVideo };

const emptyOptions = (): ContributeOption[] => values.map((Value) => ({ Value, Text: '', isCorrect: false }));

const needed = {
  ordinary: { most: 300, missing: '请填写题干,不少于8个字' },
  video: { most: 20, missing: '请填写题干，不少于8个字，不多于20个字' },
};

/** A question that is being written. A question over a video of the feed has neither category nor media. */
export class ContributeStore {
  description = '';
  category: Category | null = null;
  media: Media = {};
  selections = emptyOptions();
  explain: Media & { text?: string } = {};

  constructor(readonly film?: DraftVideo) {
    makeAutoObservable(
      this,
      { film: false, category: observableRef, media: observableRef, explain: observableRef },
      { autoBind: true },
    );
  }

  get isVideoQuestion(): boolean {
    return this.film !== undefined;
  }

  setDescription(text: string) {
    this.description = text;
  }
  selectCategory(category: Category) {
    this.category = category;
  }
  setSelectionText(index: number, text: string) {
    this.selections[index].Text = text;
  }
  setAnswers(index: number) {
    const option = this.selections[index];
    option.isCorrect = !option.isCorrect;
  }
  setMedia(media: Media) {
    this.media = media;
  }
  setExplain(change: Partial<ContributeStore['explain']>) {
    this.explain = { ...this.explain, ...change };
  }
  resetStore() {
    this.description = '';
    this.category = null;
    this.media = {};
    this.selections = emptyOptions();
    this.explain = {};
  }

  /** The filled options, lettered anew without gaps, and the letters of the right ones. */
  buildOptions() {
    const filled = this.selections.filter(({ Text }) => Text.trim());
    const selections = filled.map(({ Text }, index) => ({ Value: values[index], Text: Text.trim() }));
    return { selections, answers: values.filter((_, index) => filled[index]?.isCorrect) };
  }

  /** What still keeps the question from being sent. */
  get problem(): string | null {
    const { selections, answers } = this.buildOptions();
    const { most, missing } = needed[this.isVideoQuestion ? 'video' : 'ordinary'];
    const { length } = this.description.trim();
    if (this.isVideoQuestion && answers.length > 1) return '只能选择一个答案';
    if (length < 8 || length > most) return missing;
    if (selections.length < 2) return '请填写答案选项';
    if (answers.length === 0) return '请设置正确答案';
    return this.isVideoQuestion || this.category ? null : '请选择题库';
  }

  get questionVariables(): CreateQuestion {
    return {
      ...this.buildOptions(),
      category_id: this.category?.id,
      description: this.description.trim(),
      image: this.media.picture,
      video_id: this.media.video?.id,
    };
  }
  get videoQuestionVariables(): CreateVideoQuestion {
    const { selections, answers } = this.buildOptions();
    return { selections, answers: answers[0], description: this.description.trim(), video_id: this.film?.id };
  }
  /** None without anything to explain. */
  get explanationVariables(): CreateExplanationMutationVariables | null {
    const { text, picture, video } = this.explain;
    if (!text?.trim() && !picture && !video?.id) return null;
    return { content: text, video_id: video?.id, images: [picture ?? null] };
  }
}

/** The question that the user hasn't sent yet: he finds it again when he comes back, and nobody else does. */
const draft = new ContributeStore();
onNextUser(draft.resetStore);

export const useQuestionStore = (): ContributeStore => draft;
