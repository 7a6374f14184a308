/*
 * Shows the name of the chosen circle and, when more than one circle is given, a touchable beside
 * it that opens a selection dialog. Pressing it calls show through the ref, and the value
 * confirmed there goes to onChoose as an id. No choice is kept here: the name and the marked value
 * change when the caller passes new props.
 */
import { useRef } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { SameJobCircle } from '@/page/content/circle/api/sameJobApi'
import { CurrentChoice } from '@/page/content/feed/pages/profession/CurrentChoice'

interface Props {
  name: string
  major_id: number | string
  majors: readonly SameJobCircle[]
  onChoose: (id: number | string) => void
}

const { Switch, Words } = makeParts(tokens => ({
  Switch: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 12 }),
  Words: text({ fontSize: 13, color: tokens['common-primary'] }),
}))

/** Above the list: whose posts these are, and the way to the circles of other jobs. */
export function CurrentMajor({ name, major_id, majors, onChoose }: Props) {
  const { tokens } = useTheme()
  const dialog = useRef<OverlayHandle>(null)
  // The dialog takes pairs of value and label, so a circle with id 7 and no name becomes { value:
  // 7, label: '' }. Just the id comes back from it.
  const options = majors.map(circle => ({ value: circle.id, label: circle.name ?? '' }))
  return (
    <CurrentChoice label="当前圈子：" name={name}>
      {majors.length > 1 ? (
        <Switch activeOpacity={1} hitSlop={12} onPress={() => dialog.current?.show()}>
          <IconPicture kind="exchange" width={10.5} height={12} color={tokens['common-primary']} />
          <Words>切换圈子</Words>
        </Switch>
      ) : null}
      <SelectionDialog
        ref={dialog}
        title="选择同行圈"
        options={options}
        value={major_id}
        onConfirm={({ value }) => onChoose(value)}
      />
    </CurrentChoice>
  )
}
