import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/** The room at both sides of an editor's form. */
export const PROFILE_EXP_FORM_PADDING_HORIZONTAL = 16

/** One line of what a member says of himself. */
export const { NameWrapper, SubName, BasicInfoWrap, Desc } = makeParts((tokens, isDark) => ({
  NameWrapper: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 4 }),
  SubName: text({ display: 'none' }),
  BasicInfoWrap: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: 6,
    paddingLeft: 3,
    overflow: 'hidden',
  }),
  Desc: text({
    flexShrink: 1,
    marginRight: 'auto',
    fontSize: 12,
    lineHeight: 16,
    color: isDark ? tokens['common-primary'] : '#383A4C',
    overflow: 'hidden',
  }),
}))
