import type { memberProtocols } from '@/page/member/pay/part/memberProtocols'
import { ConfirmSheet } from '@/page/member/piece/ConfirmSheet'

interface Props {
  isShown: boolean
  setShown: (isShown: boolean) => void
  protocols: readonly (typeof memberProtocols)['service'][]
  /** The member agrees to all of them, and buys. */
  onAgree: () => void
}

/** Asks who buys without the tick. */
export const AgreementQuestion = ({ isShown, setShown, protocols, onAgree }: Props) => (
  <ConfirmSheet
    is_show={isShown}
    changeIsShow={setShown}
    title="开通前请确认"
    text={`请阅读并同意${protocols.map(({ title }) => `《${title}》`).join('和')}`}
    button_length={1}
    ok_text="同意并继续"
    clickOK={() => {
      setShown(false)
      onAgree()
    }}
  />
)
