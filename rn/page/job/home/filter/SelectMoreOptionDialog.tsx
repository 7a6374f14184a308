/*
 * Gathers salary and the other kinds of options in one form and submits them as a single
 * `MoreOptions`. The running choice sits in a ref that each part writes to, so a tap does not draw
 * the whole form again. The parts take their values only when they mount, which is why a reset
 * mounts the form anew under another key.
 */
import { useRef, useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { OptionChips } from '@/components/picker/OptionChips'
import { listPopup } from '@/components/picker/popupHeight'
import { everything } from '@/components/picker/readLevels'
import { useRecord } from '@/core/list/useRecord'
import type { JobFilterOptions } from '@/page/job/filter/getJobFilter'
import { labelsOf, listKinds, type MoreOptions, noMoreOptions, withLabels } from '@/page/job/home/filter/MoreOptions'
import { SalaryChoice } from '@/page/job/home/filter/SalaryChoice'
import { SheetButtons } from '@/page/job/home/filter/SheetButtons'

/**
 * Shared with the city dialog. `chosen` is what the form starts from, and `onSubmit` gets the full
 * choice, not the difference.
 */
export interface FilterDialogProps<Choice> {
  visible: boolean
  chosen: Choice
  getOptions: () => Promise<JobFilterOptions>
  onSubmit: (choice: Choice) => void
  onClose: () => void
}

const { Form, Block, Title } = makeParts(tokens => ({
  Form: scrollView({ flex: 1 }),
  Block: view({ paddingTop: 20, paddingHorizontal: 16, gap: 12 }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
}))

/**
 * Keyed by the names in `listKinds`; the order on screen comes from there and not from here.
 */
const titles = {
  degree: '学历要求',
  work_times: '工作经验',
  pr: '公司行业',
  finances: '融资阶段',
  company_scales: '公司规模',
}

/**
 * Leads from the name of a kind to the field of the loaded options that lists its values, such as
 * `work_times` to `worktimes`. `as const` keeps the literal names, so they can index
 * `JobFilterOptions`.
 */
const offered = {
  degree: 'degrees',
  work_times: 'worktimes',
  pr: 'profession',
  finances: 'finances',
  company_scales: 'compsize',
} as const

/** Salary, degree and whatever else a member may ask of a job and its company. */
export default function SelectMoreOptionDialog({ visible, onClose, ...form }: FilterDialogProps<MoreOptions>) {
  return (
    <PopupModal title="更多筛选" visible={visible} footer={null} style={listPopup} onClose={onClose}>
      <OptionForm {...form} />
    </PopupModal>
  )
}

type FormProps = Pick<FilterDialogProps<MoreOptions>, 'chosen' | 'getOptions' | 'onSubmit'>

function OptionForm({ chosen, getOptions, onSubmit }: FormProps) {
  const options = useRecord({ fetcher: getOptions })
  // The parts keep what they show: a choice draws its own part alone.
  const choice = useRef(chosen)
  // What the parts are mounted with, next to a count that serves as the form's key. The count is
  // needed because a second reset passes the same `noMoreOptions`, and only another key makes the
  // parts drop what they show.
  const [start, startWith] = useState({ choice: chosen, times: 0 })
  const reset = () => {
    // The ref and the state have to be reset together: the ref is what gets submitted, the state
    // is what is shown.
    choice.current = noMoreOptions
    startWith({ choice: noMoreOptions, times: start.times + 1 })
  }
  // The chips know the first label of each kind by the one value `everything`, while `MoreOptions`
  // holds the kind's own word, 全部 or 不限. It is swapped on the way in and back in `onChange`.
  // Loaded names that equal `everything` are left out, or that chip would stand there twice.
  return (
    <RecordLoader record={options}>
      {data => (
        <>
          <Form key={start.times} showsVerticalScrollIndicator={false} contentContainerStyle={lowEnd}>
            <Block>
              <SalaryChoice
                chosen={start.choice.salaryInfo}
                onChange={salaryInfo => {
                  // Spreads the ref's present value, not `chosen`, so labels picked before the
                  // salary are kept.
                  choice.current = { ...choice.current, salaryInfo }
                }}
              />
            </Block>
            {listKinds.map(kind => (
              <Block key={kind.name}>
                <Title>{titles[kind.name]}</Title>
                <OptionChips
                  queryKey={kind.name}
                  mode="multiple"
                  dataStore={[
                    { value: everything, label: kind.all },
                    ...(data[offered[kind.name]] ?? []).flatMap(({ name }) =>
                      name && name !== everything ? name : [],
                    ),
                  ]}
                  defaultActiveValue={labelsOf(start.choice, kind).map(label =>
                    label === kind.all ? everything : label,
                  )}
                  onChange={({ [kind.name]: labels = [] }) => {
                    // Takes a single value as well as a list: `'本科'` and `['本科']` both give
                    // `['本科']`. For industries `everything` turns into 不限.
                    const chosen = [labels].flat().map(label => (label === everything ? kind.all : String(label)))
                    // If no label is left, `withLabels` sets the kind's `all` label, so a list in
                    // the choice is never empty.
                    choice.current = withLabels(choice.current, kind, chosen)
                  }}
                />
              </Block>
            ))}
          </Form>
          <SheetButtons onReset={reset} onSubmit={() => onSubmit(choice.current)} />
        </>
      )}
    </RecordLoader>
  )
}

/**
 * Read only when the form renders, by which time the module has run to its end. Outside the
 * component it stays one object across renders.
 */
const lowEnd = { paddingBottom: 24 }
