/*
 * Puts a question in a popup with a radio group for its answers. A choice runs through `choose`,
 * which reports it and then asks the caller to close; the cross and the popup's own closing go
 * straight to `onClose`, so no choice is reported.
 */
import type { ComponentProps } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { RadioGroup } from '@/components/picker/RadioGroup'
import { boldStyle } from '@/components/scale/boldStyle'
import { CloseRow } from '@/page/job/piece/CloseRow'

/**
 * Taken from the radio group itself, so that options and values keep to the types it accepts.
 */
type Group = ComponentProps<typeof RadioGroup>

interface Props {
  title?: string
  subTitle?: string
  options?: Group['options']
  value?: Group['initialValue']
  visible: boolean
  onChange: NonNullable<Group['onValueChange']>
  /** The caller takes `visible` back: after a choice too. */
  onClose: () => void
}

const { Lines, Title, SubTitle, Options } = makeParts(tokens => ({
  Lines: view({ alignItems: 'center', paddingHorizontal: 20 }),
  Title: text({
    marginTop: 8,
    fontSize: 18,
    fontWeight: boldStyle('600'),
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  SubTitle: text({ marginTop: 8, lineHeight: 22, textAlign: 'center', color: tokens['common-secondary'] }),
  Options: view({ marginTop: 28, paddingLeft: 20, paddingRight: 20, paddingBottom: 12 }),
}))

/** Asks for one of several, and closes with the choice. */
export function OptionDialog({ title, subTitle, options, value, visible, onChange, onClose }: Props) {
  const choose: Props['onChange'] = chosen => {
    // Once the dialog has been rendered as hidden, a late choice is dropped and neither callback
    // runs.
    if (!visible) return
    // The choice goes first, so that the caller has it before `onClose` runs.
    onChange(chosen)
    onClose()
  }
  return (
    <PopupModal visible={visible} showTitle={false} footer={null} closable={false} onClose={onClose}>
      <CloseRow onClose={onClose} />
      <Lines>
        <Title accessibilityRole="header">{title}</Title>
        {subTitle ? <SubTitle>{subTitle}</SubTitle> : null}
      </Lines>
      <Options>
        <RadioGroup options={options} initialValue={value} onValueChange={choose} />
      </Options>
    </PopupModal>
  )
}
