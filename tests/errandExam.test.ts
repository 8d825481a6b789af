/*
 * Drives the courier exam in a real page, answering from the question list that the server sent.
 * One run leaves a question open and is refused, the next gets everything wrong, and the last gets
 * everything right and closes the exam. The small helpers look only inside the exam screen, so
 * equal texts on the screen behind it don't count.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openPhone, openServer } from './app'

interface Question {
  id: number
  answer: number
}

test('an applicant fails the exam, tries again and has passed it', async (t) => {
  const server = await openServer(t)
  await server.control('courier', { user: 'expert', status: 3 })
  const { page } = await openPhone(t, 'expert', 'ApplyForResidence', {}, server)
  // The wait is set up before the tap, since an answer that arrived in between would be missed.
  const asked = page.waitForResponse(/getQuestionList/)
  await page.getByText('开始考试').tap()
  const { list }: { list: Question[] } = await (await asked).json()

  const exam = page.getByTestId('TdTestList')
  const press = (name: string) => exam.getByRole('button', { name, exact: true }).tap()
  // Answers count from 1 and radios from 0, so answer - 1 is right and answer itself is wrong. For
  // answer 4 the remainder makes that wrong choice radio 0 instead of a missing radio 4.
  const choose = (option: number) =>
    exam
      .getByRole('radio')
      .nth(option % 4)
      .tap()
  const wrong = exam.getByText(/^答错/)

  // All but the last, the first one wrong.
  for (const [i, { answer }] of list.slice(0, -1).entries()) {
    await choose(i ? answer - 1 : answer)
    // This counts matching elements, not mistakes: nothing shows right after the wrong choice, one
    // text from the second question on.
    assert.equal(await wrong.count(), i ? 1 : 0)
    await press('下一题')
  }
  await press('答题卡')
  await press('1')
  await press('答题卡')
  await page.keyboard.press('Escape')
  await press('答题卡')
  await press(String(list.length))
  await page.clock.runFor(1000) // a quick second press hands nothing in
  await press('交卷')
  await page.getByText('您还有未完成的试题哦~').waitFor()
  assert.equal((await server.heard('submitTestPaper')).length, 0)

  // Now everything wrong.
  await press('答题卡')
  await press('1')
  for (const { answer } of list) {
    await choose(answer)
    // The last question has no such button, and a tap on it would wait until it timed out.
    if (await exam.getByText('下一题').count()) await press('下一题')
  }
  await page.clock.runFor(1000)
  await press('交卷')
  await page.getByRole('button', { name: '是', exact: true }).tap()
  await exam.getByText(`共：1 / ${list.length}`).waitFor()
  assert.equal(await wrong.count(), 0)

  for (const { answer } of list) {
    assert.equal(await exam.getByRole('radio', { checked: true }).count(), 0)
    await choose(answer - 1)
    if (await exam.getByText('下一题').count()) await press('下一题')
  }
  await page.clock.runFor(1000)
  await press('交卷')
  await exam.waitFor({ state: 'detached' })
  const papers = (await server.heard('submitTestPaper')).map(({ fields }) => fields.ids)
  assert.deepEqual(papers, ['', list.map(({ id }) => id).join()])
  // The steps have learned of it.
  await server.heard('getSettlementProcessInfo', 2)
})
