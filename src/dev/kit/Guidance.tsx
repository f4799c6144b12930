/*
 * Makes a button for each guidance view, opening it through beginnerGuidance with recording turned
 * off, and one more that leaves recording at its default.
 */
import { MvButton } from '#/components/base/MvButton';
import * as guidance from '#/components/guidance';
import type { GuidanceView } from '#/components/guidance/beginnerGuidance';
import { Case } from './Case';

/**
 * What remains in `views` is taken to be a view, so a new export of another kind must be picked
 * out here too.
 */
const { beginnerGuidance, SetQuestionGuidance, ...views } = guidance;
/**
 * The nested group is spread last and would win over a view of the same name.
 */
const all: Record<string, GuidanceView> = { ...views, ...SetQuestionGuidance };

export const Guidance = () => (
  <>
    <Case name="Every view, as often as one likes">
      {Object.entries(all).map(([name, GuidanceView]) => (
        <MvButton
          key={name}
          text={name.replace('Guidance', '')}
          plain
          onPress={() =>
            beginnerGuidance({
              guidanceKey: name,
              GuidanceView,
              recordable: false,
              dismissEnabled: true,
              skipEnabled: name === 'InviteTaskGuidance',
            })
          }
        />
      ))}
    </Case>
    <Case name="Shown once">
      <MvButton
        text="考试"
        onPress={() =>
          beginnerGuidance({
            guidanceKey: 'Exam',
            GuidanceView: views.ExamGuidance,
            dismissEnabled: true,
          })
        }
      />
    </Case>
  </>
);
