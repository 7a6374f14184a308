/*
 * Lets the member pick one company and one topic in a draft of its own, which reaches the caller
 * only on confirming. The cancel button of the popup clears the filter, while closing goes through
 * a separate callback and hands over nothing.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { PopupModal } from '@/components/overlay/PopupModal'
import { everything, type FilterNames, type FilterOptions } from '@/page/content/asking/list/askingFilter'

interface Props {
  visible: boolean
  options: FilterOptions
  /** What counts now. */
  value: FilterNames
  handleOk: (value: FilterNames) => void
  handleClear: () => void
  onClose: () => void
}

/**
 * The entry for everything comes first, and one of the same name in the options is dropped so that
 * it stands there once. Missing options leave just that entry.
 */
const choicesOf = (options: FilterOptions['tag'] = []) =>
  [everything, ...options.map(({ name }) => name).filter(name => name !== everything)].map(name => ({
    value: name,
    label: name,
  }))

/** Which questions the channel shows: of one company, about one thing. */
export function AskingFilterDialog({ visible, options, value, handleOk, handleClear, onClose }: Props) {
  // The state takes value on the first render only, and the row keeps this dialog mounted;
  // modalShow therefore sets the draft again, so that abandoned choices do not linger.
  const [chosen, choose] = useState<FilterNames>(value)
  return (
    <PopupModal
      visible={visible}
      title="筛选"
      cancelText="清空"
      modalShow={() => choose(value)}
      onOk={() => handleOk(chosen)}
      onCancel={handleClear}
      onClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.groups}>
        <ChoiceChips
          isSingle
          title="公司"
          options={choicesOf(options.company)}
          chosen={[chosen.company]}
          onToggle={company => choose({ ...chosen, company })}
        />
        <ChoiceChips
          isSingle
          title="话题"
          options={choicesOf(options.tag)}
          chosen={[chosen.tag]}
          onToggle={tag => choose({ ...chosen, tag })}
        />
      </ScrollView>
    </PopupModal>
  )
}

const styles = StyleSheet.create({ groups: { gap: 24, padding: 16 } })
