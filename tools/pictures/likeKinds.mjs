/**
 * Builds one complete SVG per kind of like, by laying a sign over a shared yellow disc. The signs
 * are drawn on a grid of 48 and shown at 96. Object.entries turns the numeric keys into strings,
 * though a lookup by number still works, and a new entry in signs is all that another kind needs.
 * The ink attributes already set fill and stroke, so a path that takes them must not set its own:
 * XML forbids an attribute twice.
 */
const ink = 'fill="none" stroke="#5b3a1e" stroke-linecap="round" stroke-linejoin="round" stroke-width="2.4"'

/** What stands on the disc, by the kind of like. */
const signs = {
  1: `<path d="M12 22c6-6 9-4 12-2 3-2 6-4 12 2-4 9-8 12-12 12s-8-3-12-12z" fill="#e2574c"/><path d="M15 23q9 5 18 0" ${ink}/>`,
  2: `<path d="M14 18c-5 0-7-4-6-8 2 3 5 4 9 4h14c4 0 7-1 9-4 1 4-1 8-6 8l-3 14c-1 5-13 5-14 0z" fill="#a9683a"/><ellipse cx="24" cy="33" rx="7" ry="5" fill="#f6d7bd"/><g fill="#5b3a1e"><circle cx="20" cy="22" r="1.8"/><circle cx="28" cy="22" r="1.8"/><circle cx="21.5" cy="33" r="1.2"/><circle cx="26.5" cy="33" r="1.2"/></g>`,
  3: `<path d="M24 9a11 11 0 0 1 6 20v4H18v-4a11 11 0 0 1 6-20z" fill="#fff3b0"/><path d="M18 33h12v4H18z" fill="#8a94a6"/><path d="M21 22l3 3 3-3M24 25v7" ${ink}/>`,
  4: `<path d="M13 24l9-12c2-2 5 0 4 2l-4 7 9-6c3-1 5 2 3 4l2 1c2 2 1 4-1 5 1 2 0 4-2 5-4 6-12 8-17 4-4-3-5-7-3-10z" fill="#f6c69a"/><path d="M10 12l3 3M17 7l1 4M38 12l-3 2" ${ink}/>`,
  5: `<path d="M16 10h16v28l-8-7-8 7z" fill="#4b7bd0"/><path d="M20 19l3 3 5-6" fill="none" stroke="#fff" stroke-linecap="round" stroke-width="2.6"/>`,
  6: `<path d="M24 37C12 29 9 23 11 17c2-6 10-6 13 0 3-6 11-6 13 0 2 6-1 12-13 20z" fill="#ec6a5e"/>`,
  7: `<path d="M18 22l5-12c4 0 5 3 4 9h8c3 0 4 2 3 5l-3 10c-1 2-2 3-4 3H18z" fill="#f6c69a"/><rect x="10" y="21" width="7" height="17" rx="2" fill="#4b7bd0"/>`,
}

/** The like kinds by their numbers. */
export const likeKinds = Object.fromEntries(
  Object.entries(signs).map(([kind, sign]) => [
    kind,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="96" height="96"><circle cx="24" cy="24" r="23" fill="#ffdd7a"/>${sign}</svg>`,
  ]),
)
