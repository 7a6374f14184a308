/*
 * Shows a member's grains, sums up and lists their ledger, and exchanges grains for products. The
 * sign of an amount carries its meaning throughout: above zero is income, below zero expense.
 */
import { Hono } from 'hono'
import { exchangeGrains, grainProducts, grainWalletOf } from '../../world/grainWallets'
import type { ApiEnv } from '../ApiEnv'
import { moodHeader } from '../moods'
import { pageBefore } from '../pageBefore'
import { ApiError, ok } from '../reply'

export const grains = new Hono<ApiEnv>().basePath('/web/n/platform/api/my-wallet')

grains.get('/kel-grain-home', c => {
  if (c.req.header(moodHeader) === 'empty') return ok(c)
  return ok(c, { kel_particle: grainWalletOf(c.var.world, c.var.member.id).particles, products: grainProducts })
})

/**
 * Adds up sizes without signs, so expenses of -30 and -20 come out as 50.
 */
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + Math.abs(amount), 0)

grains.get('/kel-grain-summary', c => {
  const amounts = grainWalletOf(c.var.world, c.var.member.id).ledger.map(({ amount }) => amount)
  return ok(c, {
    income: sum(amounts.filter(amount => amount > 0)),
    expense: sum(amounts.filter(amount => amount < 0)),
  })
})

grains.get('/kel-grain-ledger', c => {
  const { category } = c.var.params
  const { ledger } = grainWalletOf(c.var.world, c.var.member.id)
  // `>` binds tighter than `===`, so this compares two booleans: rows stay whose sign agrees with
  // the category. Without a category all stay.
  const rows = ledger.filter(({ amount }) => !category || amount > 0 === (category === 'income'))
  return ok(c, pageBefore(c, rows))
})

grains.get('/kel-grain-ex', c => {
  const { world, member, params } = c.var
  const product = grainProducts.find(({ product_id }) => product_id === Number(params.product_id))
  if (!product) throw new ApiError(30090, '这个商品已下架')
  // `exchangeGrains` tells by its result whether the exchange went through; a false one becomes
  // the refusal.
  if (!exchangeGrains(world, member.id, product)) throw new ApiError(30091, '栖粒不足')
  return ok(c)
})
