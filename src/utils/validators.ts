// These checks are agreed on: keep also those that no form uses yet.

/** Whether the pattern matches what was typed. */
export const check = (text: unknown, pattern: RegExp) => String(text ?? '').search(pattern) >= 0

type Curried<Result> = (...args: unknown[]) => Result | Curried<Result>

/** Takes a function's arguments over several calls, the last ones first. */
export const createCurry =
  <Result>(run: (...args: never[]) => Result, known: unknown[] = []): Curried<Result> =>
  (...args) => {
    const all = [...args, ...known]
    return all.length < run.length ? createCurry(run, all) : run(...(all as never[]))
  }

const matches = createCurry(check) as (pattern: RegExp) => (text?: unknown) => boolean

export const checkPhone = matches(/^1[3-9]\d{9}$/)
export const checkCard = matches(/^(\d{15}|\d{17}[\dX])$/i)
/** Of a finished price. That of ScreenUtils mends one while it is typed. */
export const checkPrice = matches(/^(0|[1-9]\d*)(\.\d{1,2})?$/)

export const validateLowerCase = matches(/^[a-z]+$/)
export const validateUpperCase = matches(/^[A-Z]+$/)
export const validatAlphabets = matches(/^[A-Za-z]+$/)
export const validateChars2to20 = matches(/^\s*\w{2,20}\s*$/)
export const validateWords2to20 = matches(/^\s*[\w\u4E00-\u9FA5]{2,20}\s*$/)
export const isEmailString = matches(/^[a-z\d][\w.-]{0,23}@([a-z\d-]+\.)+[a-z]+$/i)

const byte = '(25[0-5]|2[0-4]\\d|1\\d\\d|[1-9]?\\d)'
const domain = '([a-z\\d-]+\\.)+(com|edu|gov|int|mil|net|org|biz|arpa|info|name|pro|aero|coop|museum|[a-z]{2})'
const path = "(/[\\w.,?'\\\\+&%$#=~-]*)*"
export const validateURL = matches(
  new RegExp(`^(https?|ftp)://([^\\s/@]+@)?((?!0)${byte}(\\.${byte}){3}|${domain})(:\\d+)?${path}$`, 'i'),
)

const verdict = (success: boolean, fault: string) => ({ success, message: success ? '' : fault })

export const validateUserName = (text: unknown) => verdict(check(text, /\S/), '用户名不能为空！')
export const validatePassword = (text: unknown) => verdict(check(text, /./s), '密码不能为空！')
export const validatePasswordRole = (text: unknown) => verdict(check(text, /^.{6,16}$/s), '密码在6-16位！')
