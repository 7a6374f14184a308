/*
 * Lets the recruiter narrow the applicants by two single choices, contact state and source of the
 * application. The choices are collected in a draft inside the sheet and reach the owner through
 * `onConfirm`. The owner holds the filter and the visibility, so it has to close the sheet itself
 * after confirming.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import type { ListFilter } from '@/page/recruit/workbench/workbenchLists'

interface Props {
  visible: boolean
  filter: ListFilter
  onClose: () => void
  /**
   * Gets just `no_chat` and `employee_promotion`, each 0 or 1; other fields of the filter, such as
   * `rtype`, are not passed along.
   */
  onConfirm: (params: ListFilter) => void
}

const { Sheet, Foot, Half } = makeParts(() => ({
  Sheet: view({ gap: 24, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 }),
  Foot: view({ flexDirection: 'row', gap: 16, paddingTop: 12, paddingHorizontal: 16 }),
  Half: view({ flex: 1 }),
}))

/** It changes the list only when the recruiter confirms. */
export function ApplicantFilterSheet({ visible, filter, onClose, onConfirm }: Props) {
  // A missing field counts as 0, the value of the unrestricted choice, so a chip is marked in
  // either case.
  const { no_chat = 0, employee_promotion = 0 } = filter
  // `useState` takes this value at the first render only. `modalShow` therefore copies the filter
  // again at each opening, which drops a draft that was closed without confirming. The reset
  // button also changes just the draft.
  const [chosen, choose] = useState({ no_chat, employee_promotion })
  return (
    <PopupModal
      visible={visible}
      title="更多筛选"
      showTitleLine={false}
      style={sheetSize}
      footer={
        <Foot>
          <Half>
            <Button type="button_xl_block_gray_round" onClick={() => choose({ no_chat: 0, employee_promotion: 0 })}>
              重置
            </Button>
          </Half>
          <Half>
            <Button type="button_xl_block_black_round" onClick={() => onConfirm(chosen)}>
              确定
            </Button>
          </Half>
        </Foot>
      }
      modalShow={() => choose({ no_chat, employee_promotion })}
      onClose={onClose}
    >
      <Sheet>
        <ChoiceChips
          title="沟通状态"
          isSingle
          options={chatOptions}
          chosen={[chosen.no_chat]}
          onToggle={no_chat => {
            // Only the narrowing choice is tracked; going back to 0 is not.
            if (no_chat) ping('job_index_recruiter.apply.not_communicated.click')
            choose({ ...chosen, no_chat })
          }}
        />
        <ChoiceChips
          title="投递来源"
          isSingle
          options={sourceOptions}
          chosen={[chosen.employee_promotion]}
          onToggle={employee_promotion => {
            if (employee_promotion) ping('job_index_recruiter.apply.employee_promotion.click')
            choose({ ...chosen, employee_promotion })
          }}
        />
      </Sheet>
    </PopupModal>
  )
}

const sheetSize = { minHeight: 324 }

/**
 * Shared by both groups. Its value has to stay 0, because the defaults, the reset and the tracking
 * checks rely on 0 meaning no restriction.
 */
const any = { value: 0, label: '不限' }
const chatOptions = [any, { value: 1, label: '未沟通' }]
const sourceOptions = [any, { value: 1, label: '员工推广' }]
