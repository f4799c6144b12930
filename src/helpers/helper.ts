/*
 * Gathers helpers from several modules and the root navigation into one object, for callers that
 * go through `Helper`. It adds no logic of its own.
 */
import { currentTab, rootNavigate, rootReplace } from '#/navigation/rootNavigation';
import { exceptionCapture, handleException } from './errors';
import { dataFormat, exchangeMoney, moment, unitTenThousand } from './format';
import { imageSizeAdapter } from './media';
import { mergeProperty, syncGetter } from './record';

/**
 * Only imageSize goes by another name than its function, imageSizeAdapter.
 */
export const Helper = {
  syncGetter,
  currentTab,
  rootNavigate,
  rootReplace,
  unitTenThousand,
  exchangeMoney,
  handleException,
  exceptionCapture,
  mergeProperty,
  dataFormat,
  moment,
  imageSize: imageSizeAdapter,
};
