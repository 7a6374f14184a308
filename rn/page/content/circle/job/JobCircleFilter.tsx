/*
 * Shows the chosen filter in a bar and lets the member pick another in a popup, or go to a page
 * where more wishes can be named. All state lives in the `choice` that the caller got from
 * `useFilterValue`: pressing the bar calls its `handleOpenFilter`, and two flags in it say whether
 * the popup or the dialog with the hint is visible. Nothing is kept here, so whoever else reads
 * the same `choice` sees the same value.
 */
import { Radio } from '@/components/choice/Radio'
import { IconPicture } from '@/components/icon/IconPicture'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { useFilterValue } from '@/page/job/useFilterValue'

const { Bar, Label, Options, Option, OptionLabel } = makeParts(tokens => ({
  Bar: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 40,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Label: text({ flexShrink: 1, fontSize: 13, color: tokens['common-secondary'] }),
  Options: scrollView({ flexShrink: 1, paddingHorizontal: 16 }),
  Option: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    gap: 16,
  }),
  OptionLabel: text({ flexShrink: 1, fontSize: 16, color: tokens['common-primary'] }),
}))

/** Says by what the circle is chosen, and offers the member's other wishes. Whoever has one only can name more. */
export function JobCircleFilter({ choice }: { choice: ReturnType<typeof useFilterValue> }) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { filterValue, filterOptions, handleCloseFilterModal: close, handleCloseTipsModal: closeTips } = choice
  // The dialog stands or goes by a flag in `choice`, which opening another page does not touch
  // here, so it is closed explicitly first.
  const name = () => {
    closeTips()
    openSchemaThrottle(context, screenRoute('SetHunting', { from: 'job_search_circle' }))
  }
  return (
    <>
      <Bar accessibilityLabel="筛选" onPress={choice.handleOpenFilter}>
        <Label numberOfLines={1}>{filterValue || '全部城市和职位'}</Label>
        <IconPicture kind="down" size={10} color={tokens['common-tertiary']} />
      </Bar>
      <PopupModal visible={choice.filterModalVisible} title="想看哪里的求职圈" footer={null} onClose={close}>
        <Options accessibilityRole="radiogroup">
          {filterOptions.map(({ label, value }) => {
            // Picking and closing are two calls, in this order. Pressing the option that is chosen
            // already takes the same path.
            const choose = () => {
              choice.handleFilterChange(value)
              close()
            }
            // `value` is the key and also what is compared with `filterValue`, so the options need
            // distinct values: two with the same one would share a key and both look selected.
            return (
              <Option key={value} accessibilityRole="radio" aria-checked={value === filterValue} onPress={choose}>
                <OptionLabel numberOfLines={1}>{label}</OptionLabel>
                <Radio selected={value === filterValue} />
              </Option>
            )
          })}
        </Options>
      </PopupModal>
      <ConfirmDialog
        visible={choice.tipsModalVisible}
        title="这里按求职期望来选"
        contentText="多写几个期望的职位，就能在它们的求职圈之间切换。"
        okText="去填写"
        onOk={name}
        onRequestClose={closeTips}
      />
    </>
  )
}
