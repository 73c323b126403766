/** Changes one place of a generated file, and fails when the template no longer has it. */
module.exports = function replaceOnce(file, found, wanted) {
  if (file.contents.includes(wanted)) return;
  if (!file.contents.includes(found)) {
    throw new Error(`The template of ${file.path} has changed: ${found.trim()}`);
  }
  file.contents = file.contents.replace(found, () => wanted);
};
