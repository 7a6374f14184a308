const skin = '#ffb11a'
const edge = '#e08a00'

/** A hand that covers what is beneath it, fingers up. */
export const palm = turn =>
  `<g transform="${turn}" fill="${skin}" stroke="${edge}" stroke-width=".8" stroke-linejoin="round"><path d="M-4.2 6.4c-1.4-1.6-2.8-3.4-3.2-4.6-.3-1.2 1.3-1.8 2.2-.8l1 1.2v-6.4c0-1.5 2-1.5 2.1 0v-1.6c0-1.5 2.2-1.5 2.2 0v.8c0-1.5 2.2-1.5 2.2 0v1.6c0-1.3 2-1.3 2 0V3c0 2-.8 3.2-1.6 4.2z"/><path d="M-2.1-4v4M.1-5v5M2.3-3.6V0" fill="none" stroke-linecap="round"/></g>`
