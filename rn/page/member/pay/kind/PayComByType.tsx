/*
 * Turns a `type` into the component that sells in that way, each loaded by an import of its own.
 */
import type { ComponentType } from 'react'
import { loadLater } from '@/core/util/loadLater'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PayComType } from '@/page/member/pay/model/payTypes'

/**
 * Has no entry in `kinds`, since it is what remains when a type is absent or has none. Like those
 * it is made once here: made during a render, it would be a new component each time and lose its
 * state.
 */
const PackageModal = loadLater(() => import('@/page/member/pay/kind/PackageModal'))

/** A page loads the kinds that it shows. Any other kind is the package modal. */
const kinds: Partial<Record<PayComType, ComponentType<KindProps>>> = {
  [PayComType.ModalWithEquity]: loadLater(() => import('@/page/member/pay/kind/EquityModal')),
  [PayComType.Package]: loadLater(() => import('@/page/member/pay/kind/PackageList')),
  [PayComType.PayButton]: loadLater(() => import('@/page/member/pay/kind/PayButton')),
  [PayComType.ModalWithMulti]: loadLater(() => import('@/page/member/pay/kind/MultiModal')),
  [PayComType.ModalWithSingleEquity]: loadLater(() => import('@/page/member/pay/kind/SingleEquityModal')),
}

export function PayComByType({ type, ...props }: KindProps & { type?: PayComType }) {
  const Kind = (type !== undefined && kinds[type]) || PackageModal
  return <Kind {...props} />
}
