import { coverApp } from './outside';
import { takeScripted } from './script';
import { hasPage } from './storage';

export interface Choice<A extends string> {
  answer: A;
  label: string;
  destructive?: boolean;
}

export interface Question<A extends string> {
  /** The name under which a test scripts the answer. */
  facility: string;
  title?: string;
  text?: string;
  picture?: string;
  choices: Choice<A>[];
  /** The answer of a tap beside the sheet. Without one the sheet stays. */
  backdrop?: A;
  /** The answer when there is neither a script nor a page. The first choice unless given. */
  unattended?: A;
  /** The app's own, and no question, sheet or page of the system. */
  isInApp?: boolean;
}

const sheetStyle =
  'position:fixed;inset:0;z-index:2147483000;display:flex;align-items:center;justify-content:center;' +
  'padding:24px;background:rgba(0,0,0,.45);font:16px/1.4 system-ui,sans-serif;color:#111';
const cardStyle =
  'box-sizing:border-box;width:100%;max-width:320px;max-height:100%;overflow:auto;padding:20px;' +
  'border-radius:16px;background:#fff;text-align:center';
const buttonStyle =
  'display:block;box-sizing:border-box;width:100%;min-height:44px;margin-top:8px;padding:8px 12px;border:0;' +
  'border-radius:10px;background:#eef0f3;font:inherit;font-weight:600;cursor:pointer;user-select:none';

function element(tag: string, style: string, text?: string) {
  const node = document.createElement(tag);
  node.style.cssText = style;
  if (text !== undefined) node.textContent = text;
  return node;
}

function show<A extends string>(question: Question<A>, answered: (answer: A) => void) {
  const sheet = element('div', sheetStyle);
  const card = element('div', cardStyle);
  const close = (answer: A) => {
    sheet.remove();
    answered(answer);
  };
  sheet.dataset.standIn = question.facility;
  card.setAttribute('role', 'alertdialog');
  card.setAttribute('aria-modal', 'true');
  card.setAttribute('aria-label', question.title || question.text || question.facility);
  if (question.title) card.append(element('div', 'font-weight:700;font-size:18px', question.title));
  if (question.picture) {
    const picture = element('img', 'max-width:100%;margin-top:12px;border-radius:8px') as HTMLImageElement;
    picture.src = question.picture;
    picture.alt = '';
    card.append(picture);
  }
  if (question.text)
    card.append(
      element(
        'div',
        'margin:8px 0;font-size:13.5px;white-space:pre-line;overflow-wrap:anywhere',
        question.text,
      ),
    );
  for (const choice of question.choices) {
    const colour = choice.destructive ? '#c0232c' : '#0a58ca';
    const button = element('button', `${buttonStyle};color:${colour}`, choice.label);
    button.dataset.answer = choice.answer;
    button.addEventListener('click', () => close(choice.answer));
    card.append(button);
  }
  // The second tap of a double tap was meant for the button that opened the sheet.
  sheet.addEventListener('click', (event) => event.detail > 1 && event.stopPropagation(), true);
  sheet.addEventListener('click', (event) => {
    if (event.target === sheet && question.backdrop !== undefined) close(question.backdrop);
  });
  sheet.append(card);
  document.body.append(sheet);
  card.querySelector('button')?.focus();
}

async function answerTo<A extends string>(question: Question<A>): Promise<A> {
  const scripted = takeScripted(question.facility);
  if (scripted !== undefined) {
    const choice = question.choices.find(({ answer }) => answer === scripted);
    if (choice) return choice.answer;
    if (scripted === question.backdrop) return question.backdrop;
    const known = question.choices.map(({ answer }) => `"${answer}"`).join(', ');
    throw new Error(
      `The stand-in "${question.facility}" was told to answer "${scripted}"; it knows ${known}.`,
    );
  }
  if (hasPage) return new Promise((resolve) => show(question, resolve));
  const answer = question.unattended ?? question.choices[0]?.answer;
  if (answer === undefined) throw new Error(`The stand-in "${question.facility}" offers no answer.`);
  return answer;
}

/**
 * The one sheet behind which the browser build hides what a browser lacks. A scripted answer is taken without
 * showing it; without a page the question answers itself.
 */
export const ask = <A extends string>(question: Question<A>): Promise<A> =>
  question.isInApp ? answerTo(question) : coverApp(() => answerTo(question));

export type Outcome = 'succeed' | 'cancel' | 'fail';

/** The usual question: does the facility work, does the member close it, or does it break? */
export function askOutcome(facility: string, title: string, text?: string): Promise<Outcome> {
  return ask<Outcome>({
    facility,
    title,
    text,
    choices: [
      { answer: 'succeed', label: 'Continue' },
      { answer: 'cancel', label: 'Cancel' },
      { answer: 'fail', label: 'Let it fail', destructive: true },
    ],
    backdrop: 'cancel',
  });
}
