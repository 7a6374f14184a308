/*
 * Works out from the state of the form which fields are drawn, without changing anything. The
 * lists of keys set the order; the conditions only take fields out.
 */
import {
  CARD1_OPTIONS_WHOLE,
  CARD2_OPTIONS_WHOLE,
  type FieldKey,
  INDUSTRY_OPTIONS,
} from '@/page/recruit/publish/data/formFields'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

type State = Pick<
  PublishStore,
  'params' | 'has_golden_job' | 'isHasMajor_new_lv2' | 'isV41' | 'isGetMappingFps' | 'formType'
>

/** The fields of the two cards. Some come once others are filled in. */
export function getCardOptions({ params, has_golden_job, isHasMajor_new_lv2 }: State, card: 1 | 2) {
  // Keys not named here stay in. Without a position there is no position_type to fill in, and
  // position_keyword waits for position_type in turn.
  const isMissing: Partial<Record<FieldKey, boolean>> = {
    position_type: !params.position,
    position_keyword: !params.position_type,
    major_new_lv2: !isHasMajor_new_lv2,
    gold_select: !has_golden_job,
  }
  const keys = card === 1 ? CARD1_OPTIONS_WHOLE : CARD2_OPTIONS_WHOLE
  return keys.filter(key => !isMissing[key])
}

/** What stands under the requirements. */
export function getSpecialCardOptions({ params, isV41, isGetMappingFps, formType }: State) {
  // While editing, these fields appear only if the position already has an industry.
  return isV41 && isGetMappingFps && (formType === 'publish' || params.industry) ? INDUSTRY_OPTIONS : []
}
