/*
 * Shows the add-friend button in its usual and compact looks, and for two members whose requests
 * end differently, each told apart by id.
 */
import { samplesOf } from '@/components/sample/Samples'
import { AddFriendButton } from '@/page/network/AddFriendButton'

export default samplesOf(
  AddFriendButton,
  {
    平常: { contact: { id: 1005, ktid: 1005 } },
    紧凑: {
      contact: { id: 1006, ktid: 1006 },
      buttonWidth: 58,
      buttonStyle: { height: 24 },
      buttonIconStyle: { display: 'none' },
    },
    对方不再接受申请: { contact: { id: 1007, ktid: 1007 } },
    要用专属额度: { contact: { id: 1008, ktid: 1008 } },
  },
  { inline: true },
)
