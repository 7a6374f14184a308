/*
 * Draws two checkboxes for giving an impression: whether it is shared and whether it is anonymous.
 * The caller owns both values; a tap only calls back, and the mark changes when new props arrive.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  /** Friends of the other read of it. */
  syncToNetwork: boolean
  /**
   * Independent of syncToNetwork: neither switches the other here.
   */
  anonymousTag: boolean
  /**
   * Gets no new value, so the caller has to turn over the one it holds.
   */
  onToggleSyncToNetwork: () => void
  onToggleAnonymousTag: () => void
}

/**
 * A radius of 8 on a width of 16 makes Mark a circle. When on, border and ground share one colour,
 * so the tick stands on a full disc.
 */
const { Row, Mark, Label } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', width: '100%', paddingVertical: 8 }),
  Mark: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 16,
      height: 16,
      marginRight: 8,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: isDark ? tokens['common-disabled'] : '#D1D5DB',
      backgroundColor: tokens['bg-card'],
    },
    { isOn: { borderColor: tokens['common-main'], backgroundColor: tokens['common-main'] } },
  ),
  Label: text({ flex: 1, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * The whole row is the checkbox, so a tap on the label counts too.
 */
const Option = ({ label, isOn, onPress }: { label: string; isOn: boolean; onPress: () => void }) => (
  <Row accessibilityRole="checkbox" aria-checked={isOn} activeOpacity={0.6} onPress={onPress}>
    <Mark isOn={isOn}>{isOn ? <IconPicture kind="tick" size={10} color="#FFFFFF" /> : null}</Mark>
    <Label>{label}</Label>
  </Row>
)

/** How a new impression is given. */
export const ImpressionTagOptions = (props: Props) => (
  <>
    <Option
      label="标签变更同步到对方的人脉圈动态"
      isOn={props.syncToNetwork}
      onPress={() => props.onToggleSyncToNetwork()}
    />
    <Option label="匿名标记" isOn={props.anonymousTag} onPress={() => props.onToggleAnonymousTag()} />
  </>
)
