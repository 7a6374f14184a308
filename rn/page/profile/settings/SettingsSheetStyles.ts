import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A sheet with a title, and rows of a label and its control. */
export const SettingsSheetStyles = makeParts(tokens => ({
  Container: view({
    margin: 12,
    paddingTop: 16,
    paddingBottom: 4,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ textAlign: 'center', fontSize: 18, fontWeight: 'bold', color: tokens['common-primary'] }),
  SettingRow: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 54,
      marginHorizontal: 16,
      borderBottomWidth: 0.5,
      borderBottomColor: tokens['common-border'],
    },
    { last: { borderBottomWidth: 0 } },
  ),
  SettingLabel: text({ fontSize: 16, color: tokens['common-primary'] }),
  Desc: text({
    marginTop: 6,
    marginHorizontal: 16,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: tokens['common-secondary'],
  }),
}))
